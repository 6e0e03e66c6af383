interface Parameter {
  Name: string;
  Value?: string;
  Color?: string;
}

export interface FilledPiece {
  text: string;
  /** Only of what was filled in. */
  color?: string;
}

/** A text whose places, "{{name}}", hold the values of the parameters that have their names. */
export function fillTemplate(template: string, parameters: readonly Parameter[]): FilledPiece[] {
  const byName = new Map(parameters.map((parameter) => [parameter.Name, parameter]));
  return template
    .split(/(\{\{\w+\}\})/)
    .map((text) => {
      const parameter = /^\{\{\w+\}\}$/.test(text) && byName.get(text.slice(2, -2));
      return parameter ? { text: parameter.Value ?? '', color: parameter.Color } : { text };
    })
    .filter(({ text }) => text);
}
