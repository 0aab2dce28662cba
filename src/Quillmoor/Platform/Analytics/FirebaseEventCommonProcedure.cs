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
        string line = JsonSerializer.Serialize(new Event { Time = TimeManager.Now, Name = name, Parameters = parameters });
        try { File.AppendAllText(LocalFile.PathOf("events.log"), line + "\n"); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { DebugPellix.LogWarning(error.Message); }
    }

    private sealed class Event
    {
        public UTCDateTime Time;
        public string Name;
        public Dictionary<string, object> Parameters;
    }
}
