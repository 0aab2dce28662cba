/*
 * Holds the result, error and cancel flag of finished work for an event's handlers, set once at
 * construction.
 */
namespace Kestrom.Engine.Utilities;

public class RunWorkerCompletedEventArgs(object? result, Exception? error, bool isCanceled) : EventArgs
{
    public bool IsCanceled { get; } = isCanceled;
    public object? Result { get; } = result;
    public Exception? Error { get; } = error;
}
