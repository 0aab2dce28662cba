namespace Quillmoor;

public interface IHasFilter<T>
{
    /// <summary>An entry is listed only when every subscriber admits it.</summary>
    event Func<T, bool>? Filter;
}
