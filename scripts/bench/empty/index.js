import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text, View } from 'react-native';

// The least that the toolkit can show: what every app built with it has to load. A Chinese word,
// since the first one makes the browser load a large font.
registerRootComponent(() => createElement(View, null, createElement(Text, null, '空白页')));
