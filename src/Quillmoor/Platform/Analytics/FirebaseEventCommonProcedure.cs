namespace Quillmoor;

/// <summary>The one way for events to leave the game. They go to a file in the data folder, one JSON text a line.</summary>
public static class FirebaseEventCommonProcedure
{
    private static readonly Dictionary<string, object> None = [];

    public static void LogFirebaseEvent(string name) => LogFirebaseEvent(name, None);

    /// <param name="parameters">Texts and numbers by name.</param>
    public static void LogFirebaseEvent(string name, Dictionary<string, object> parameters)
    {
        if (string.IsNullOrEmpty(name)) return;
        Event entry = new() { Time = TimeManager.Now, Name = name, Parameters = parameters };
        LocalFile.Append(LocalFile.PathOf("events.log"), JsonSerializer.Serialize(entry));
    }

    private sealed class Event
    {
        public UTCDateTime Time;
        public string Name;
        public Dictionary<string, object> Parameters;
    }
}
