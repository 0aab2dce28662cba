using Xunit.Abstractions;

namespace Playthrough;

/// <summary>The Windows build is published before it is played. Begun last, it would keep all others waiting.</summary>
public sealed class LongestFirst : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> collections) =>
        collections.OrderByDescending(collection => collection.DisplayName.Contains(nameof(WindowsBuildTests)));
}
