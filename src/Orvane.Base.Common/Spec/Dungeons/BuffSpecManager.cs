using Kestrom.Engine;
using Orvane.Network.API.Definitions.Buff;

namespace Orvane.Base.Common.Spec;

[Awaits("Combat")]
public sealed class BuffSpecManager(ITableSource tables) : SpecTable<BuffSpec>(tables, "BuffSpec_Data");
