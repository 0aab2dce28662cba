namespace Orvane.Base.Common.Spec;

public interface ISpecLoader<T>
{
    /// <summary>A new list with all rows in table order.</summary>
    List<T> GetAllSpecList();
}
