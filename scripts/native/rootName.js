const { withMainActivity } = require('expo/config-plugins');

/** The generated phone project starts the component "main"; this app's root has a name of its own. */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    const named = contents.replace(
      'getMainComponentName(): String = "main"',
      'getMainComponentName(): String = "Biz"',
    );
    if (named === contents)
      throw new Error('The start component is named elsewhere in this template.');
    activity.modResults.contents = named;
    return activity;
  });
