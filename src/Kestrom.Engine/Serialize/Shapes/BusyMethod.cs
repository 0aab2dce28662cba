namespace Kestrom.Engine.Serialize.Shapes;

/// <summary>
/// A method that is compiled, beside its callers, once it has been wanted often. Compiling takes as long as doing without it a thousand times, and
/// a game meets more than a hundred kinds of records when it starts, most of them a few times.
/// </summary>
internal sealed class BusyMethod<T>(Func<T> compile) where T : Delegate
{
    private const int Often = 100;

    private T? compiled;
    private int wanted;

    /// <summary>Null while the caller has to do without it.</summary>
    public T? Find()
    {
        if (compiled is null && wanted < Often && Interlocked.Increment(ref wanted) == Often) Task.Run(() => compiled = compile());
        return compiled;
    }

    /// <summary>For callers that can't do without it.</summary>
    public T Get() => compiled ??= compile();
}
