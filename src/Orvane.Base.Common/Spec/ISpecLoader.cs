namespace Orvane.Base.Common.Spec;

/// <summary>The rows of one table, wherever they were read from.</summary>
public interface ISpecLoader<T>
{
    /// <summary>A new list with all rows in table order.</summary>
    List<T> GetAllSpecList();
}
