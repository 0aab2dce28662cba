namespace Quillmoor;

/// <summary>Writes into the engine's log at once, and tells the game server nothing.</summary>
public static class DebugPellix
{
    public static void Log(string message) => Hearth.Log.Info(message);

    public static void LogWarning(string message, SceneObject? context = null) => Hearth.Log.Warning(Place(message, context));

    public static void LogError(string message, SceneObject? context = null) => Hearth.Log.Error(Place(message, context));

    public static void LogException(Exception exception) => Hearth.Log.Exception(exception);

    private static string Place(string message, SceneObject? context) => context is null ? message : $"{message} ({context.Name})";
}
