using System.Reflection;
using Orvane.Base.Common.Tests;
using Orvane.Base.Common.Tests.Content;
using Quillmoor.Art.Bundles;
using Quillmoor.Server;

namespace Quillmoor.Tests.FoundationTests;

public sealed class UnreadColumnTests
{
    /// <summary>The game counts these rows by their order. The numbers are for people.</summary>
    private static readonly string[] Numbers =
    [
        "AlchemyReinforceSpec.AlchemyLevel", "RestaurantReinforceSpec.RestaurantLevel", "ArcadeGuestSpec.UniqueIndex", "InfiniteShopSpec.UniqueIndex",
        "IntroSceneSpec.UniqueID",
    ];

    /// <summary>Whoever tunes a column that nothing reads changes nothing.</summary>
    [Fact]
    public void TheGameReadsEveryColumnAndEveryBalanceConstant()
    {
        Type[] parts = [typeof(GameInstance), typeof(GameServer), typeof(GameBundles), typeof(QuillmoorConstants), typeof(AccountInfo)];
        FieldReads reads = new(parts.Select(part => part.Assembly));
        List<string> problems = ContentCheck.Run(GameContent.Tables, IsRead);
        Assert.True(problems.Count == 0, string.Join('\n', problems));

        // The check itself holds the tables of floors to this one.
        IEnumerable<FieldInfo> constants = typeof(QuillmoorConstants).GetFields().Where(row => !IsRead(row));
        Assert.Equal([nameof(QuillmoorConstants.FloorMaxLevel)], constants.Select(row => row.Name));

        bool IsRead(FieldInfo field) => reads.Has(field) || Numbers.Contains($"{field.DeclaringType!.Name}.{field.Name}");
    }
}
