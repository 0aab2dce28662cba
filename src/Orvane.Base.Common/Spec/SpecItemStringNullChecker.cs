namespace Orvane.Base.Common.Spec;

public static class SpecItemStringNullChecker
{
    /// <summary>An optional cell that is empty or says "None".</summary>
    public static bool isNone(string? item) => CommonCalculator.IsEmptyOrNoneString(item);
}
