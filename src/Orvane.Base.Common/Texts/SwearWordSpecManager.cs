/*
 * Keeps the words of rows whose BuildType equals the given one, in table order and with
 * duplicates.
 */
namespace Orvane.Base.Common.Texts;

/// <summary>The words that an edition masks.</summary>
public sealed class SwearWordSpecManager(BuildType buildType, ISpecLoader<SwearWordSpec> loader)
{
    public string[] SwearWordList { get; } = [.. loader.GetAllSpecList().Where(row => row.BuildType == buildType).Select(row => row.Word)];
}
