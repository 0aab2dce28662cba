using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Dungeons")]
public sealed class LockedContentSpecManager(ITableSource tables) : SpecTable<LockedContentSpec>(tables, "LockedContentSpec_Data");
