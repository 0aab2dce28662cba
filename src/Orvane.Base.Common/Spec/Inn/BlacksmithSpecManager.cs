using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Facilities")]
public sealed class BlacksmithSpecManager(ITableSource tables) : SpecTable<BlacksmithSpec>(tables, "BlacksmithSpec_Data");
