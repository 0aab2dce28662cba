using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Orvane.Base.Common.Spec;

public sealed class ArcadeGuestConditionSpecManager(ITableSource tables) : SpecTable<ArcadeGuestConditionSpec>(tables, "ArcadeSpec_GuestCondition")
{
    public ArcadeGuestConditionSpec? Find(int uniqueIndex) => SpecList.ElementAtOrDefault(uniqueIndex - 1);
}
