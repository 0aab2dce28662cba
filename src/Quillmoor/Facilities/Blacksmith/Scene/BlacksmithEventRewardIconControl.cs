namespace Quillmoor;

/// <summary>The icons of what the smith has made in one scene.</summary>
public sealed class BlacksmithEventRewardIconControl(BlacksmithRoom_01_Actor blacksmithRoomActor)
{
    private const float Height = .3f;

    private bool lastIconMoveBegun;

    public void ShowRewardMaterials(Dictionary<int, int> resultMaterials) => ShowRewards(SmithyProcedure.Stacks(resultMaterials));

    public void ShowRewards(ItemInstance[] targetItems)
    {
        blacksmithRoomActor.AnvilControl.AfterAnvilHot();
        float lastDelay = BlacksmithEventRewardIconHandler.ShowIcons(targetItems, () => AnvilPicture.Above(blacksmithRoomActor, Height));
        lastIconMoveBegun = lastDelay <= 0;
        if (!lastIconMoveBegun) Game.InGameTimeEventManager.RegisterInstantEvent(lastDelay, () => lastIconMoveBegun = true);
    }

    public IEnumerator<Wait> WaitForLastIconMoveBegun()
    {
        yield return Wait.Until(() => lastIconMoveBegun);
    }

    /// <summary>The picture closes before their time is up, and the next scene must not find them.</summary>
    public void DestroyIcons()
    {
        foreach (BlacksmithEventRewardIconHandler icon in AnvilPicture.Owner.FindAll<BlacksmithEventRewardIconHandler>(inactive: true))
            icon.Owner.Destroy();
    }
}
