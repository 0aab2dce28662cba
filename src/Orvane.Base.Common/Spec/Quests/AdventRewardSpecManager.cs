/*
 * Loads the advent reward rows, adding no lookups of its own.
 */
using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class AdventRewardSpecManager(ITableSource tables) : SpecTable<AdventRewardSpec>(tables, "AdventSpec_Reward");
