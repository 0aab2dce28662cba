/*
 * Carries the argument to a BackgroundWorker's work and the result or error back.
 */
namespace Kestrom.Engine.Utilities;

public class DoWorkEventArgs(object? argument, Func<bool> isCanceled) : EventArgs
{
    public object? Argument { get; } = argument;
    public object? Result { get; set; }
    public Exception? Error { get; set; }
    /// <summary>
    /// Asks anew at every read, so running work notices a later CancelAsync.
    /// </summary>
    public bool IsCanceled => isCanceled();
}
