namespace Quillmoor;

/// <summary>The game's way to the engine's log. Only errors get through.</summary>
public static class DebugPellix
{
    public static void Log(string message)
    {
    }

    public static void LogWarning(string message, SceneObject? context = null)
    {
    }

    public static void LogError(string message, SceneObject? context = null) =>
        Hearth.Log.Error(context is null ? message : $"{message} ({context.Name})");

    public static void LogException(Exception exception) => Hearth.Log.Exception(exception);
}
