using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Attendance")]
public sealed class D5RetentionSpecManager(ITableSource tables) : SpecTable<D5RetentionSpec>(tables, "D5RetentionSpec_Data");
