/*
 * Binds SpecTable to AdventRewardSpec under the table name AdventSpec_Reward.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class AdventRewardSpecManager() : SpecTable<AdventRewardSpec>("AdventSpec_Reward");
