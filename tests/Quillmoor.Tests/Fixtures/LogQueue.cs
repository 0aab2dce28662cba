namespace Quillmoor.Tests;

/// <summary>Entries wait for the logger's thread, so a new game would be blamed for the errors of earlier tests.</summary>
internal static class LogQueue
{
    public static void Drain()
    {
        string mark = Guid.NewGuid().ToString();
        TaskCompletionSource drained = new();
        LogMessageDeleagate hear = (_, message, _) =>
        {
            if (message == mark) drained.SetResult();
        };
        LoggerQM.NewMessage += hear;
        LoggerQM.CreateSingletonLogger();
        LoggerQM.Log(mark);
        Assert.True(drained.Task.Wait(PlayedGame.Patience));
        LoggerQM.NewMessage -= hear;
    }
}
