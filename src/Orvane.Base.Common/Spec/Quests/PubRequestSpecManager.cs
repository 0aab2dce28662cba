using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class PubRequestSpecManager(ITableSource tables) : SpecTable<PubRequestSpec>(tables, "PubRequestSpec_Data")
{
    private readonly Dictionary<int, PubRequestEnchantSpec> pubLevels =
        new SpecLoader<PubRequestEnchantSpec>(tables, "PubRequestSpec_Enchant").GetAllSpecList().ToDictionary(row => row.PubLevel);

    public int GetRequestMax(int pubLevel) => pubLevels[pubLevel].RequestGainMax;

    public float GetAdditionalRewardGoldPercentage(int pubLevel) => pubLevels[pubLevel].AdditionalGoldPercentage;
}
