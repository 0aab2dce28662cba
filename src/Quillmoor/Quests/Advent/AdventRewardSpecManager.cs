namespace Quillmoor;

/// <summary>The steps of the advent's points, and where the player stands among them. The server mails what they pay.</summary>
public sealed class AdventRewardSpecManager(ITableSource tables) : SpecTable<AdventRewardSpec>(tables, SharedConstants.SpecName_AdventRewardSpec)
{
    public List<AdventRewardSpec> AllSpecs => SpecList;

    /// <summary>Null when all are reached.</summary>
    public AdventRewardSpec? NextRewardSpec => Steps.Find(step => step.AchievePoint > Points);

    /// <summary>The step reached last; an empty one before the first.</summary>
    public AdventRewardSpec CurrRewardSpec => Steps.FindLast(step => step.AchievePoint <= Points) ?? new();

    private static long Points => Game.PlayerData.AccountData.AdventPoint;

    private List<AdventRewardSpec> Steps
    {
        get
        {
            int group = Game.AdventSpecManager.AdventGroupID;
            return SpecList.FindAll(step => step.RewardGroupID == group);
        }
    }
}
