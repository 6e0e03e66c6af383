/** The page shows the picture before any script runs, and knows how; see index.html. */
export const LaunchPicture = () => <div className="launch-picture" />;
