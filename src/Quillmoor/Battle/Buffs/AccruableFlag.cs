namespace Quillmoor;

/// <summary>Bits to which several sources add a mask each; taking one mask away leaves the bits of the others. Equal masks count once.</summary>
public sealed class AccruableFlag<T> where T : struct, Enum
{
    private readonly List<int> accrue = [];
    private int flag;

    public void On(T value)
    {
        if (!accrue.Contains(ToInt(value))) accrue.Add(ToInt(value));
        flag |= ToInt(value);
    }

    public void Off(T value)
    {
        if (accrue.Remove(ToInt(value))) Refresh();
    }

    public void Clear()
    {
        accrue.Clear();
        flag = 0;
    }

    /// <summary>Takes these bits out of every mask.</summary>
    public void Clear(T value)
    {
        for (int i = 0; i < accrue.Count; i++) accrue[i] &= ~ToInt(value);
        Refresh();
    }

    /// <summary>All of these bits.</summary>
    public bool Is(T value) => (flag & ToInt(value)) == ToInt(value);

    /// <summary>Any of these bits.</summary>
    public bool Or(T value) => (flag & ToInt(value)) != 0;

    /// <summary>These bits and no others.</summary>
    public bool And(T value) => flag == ToInt(value);

    private static int ToInt(T value) => Flag<T>.ToInt(value);

    private void Refresh()
    {
        accrue.RemoveAll(static mask => mask == 0);
        flag = 0;
        foreach (int mask in accrue) flag |= mask;
    }
}
