using System.Runtime.CompilerServices;

namespace Quillmoor;

/// <summary>A set of the bits of an enumeration.</summary>
public struct Flag<T> where T : struct, Enum
{
    private int flag;

    public static int ToInt(T value) => Unsafe.BitCast<T, int>(value);

    public void On(T value) => flag |= ToInt(value);

    public void Off(T value) => flag &= ~ToInt(value);

    /// <summary>All of these bits.</summary>
    public readonly bool Is(T value) => (flag & ToInt(value)) == ToInt(value);

    /// <summary>Any of these bits.</summary>
    public readonly bool Or(T value) => (flag & ToInt(value)) != 0;

    /// <summary>These bits and no others.</summary>
    public readonly bool And(T value) => flag == ToInt(value);
}
