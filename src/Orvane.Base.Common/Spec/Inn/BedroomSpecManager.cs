using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Inn management")]
public sealed class BedroomSpecManager(ITableSource tables) : SpecTable<BedroomSpec>(tables, "BedroomSpec_Data");
