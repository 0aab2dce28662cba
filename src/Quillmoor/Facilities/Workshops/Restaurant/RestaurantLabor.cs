namespace Quillmoor;

public sealed class RestaurantLabor : ProductionLabor
{
    /// <summary>The main quest has brought its materials. Forgotten at the next login.</summary>
    public bool isUseQuestItem;

    public override RestaurantSpec? Spec => Game.RestaurantSpecManager.FindByIndex(SpecIndex);

    protected override WorkType WorkType => WorkType.Cook;
}
