using System.Runtime.CompilerServices;

namespace Quillmoor;

/// <summary>Bits to which several sources add a mask each; taking one mask away leaves the bits of the others.</summary>
[Awaits("Combat")]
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
        accrue.Remove(ToInt(value));
        flag = 0;
        foreach (int mask in accrue) flag |= mask;
    }

    /// <summary>All of these bits.</summary>
    public bool Is(T value) => (flag & ToInt(value)) == ToInt(value);

    /// <summary>Any of these bits.</summary>
    public bool Or(T value) => (flag & ToInt(value)) != 0;

    private static int ToInt(T value) => Unsafe.BitCast<T, int>(value);
}
