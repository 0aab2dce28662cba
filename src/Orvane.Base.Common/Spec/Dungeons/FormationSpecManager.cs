using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Dungeons")]
public sealed class FormationSpecManager(ITableSource tables) : SpecTable<FormationSpec>(tables, "FormationSpec_Data");
