namespace Quillmoor;

public sealed partial class LevelData
{
    /// <summary>Draws what the status has come to allow, here and in the linked levels.</summary>
    public void Update()
    {
        for (LevelData? level = this; level is not null; level = level.LinkedLevelData)
        {
            if (!level.Status.IsDirty) continue;
            level.UpdateRenderState();
            level.Status.IsDirty = false;
        }
    }

    public void UpdateRenderState()
    {
        bool isSeen = Status.IsMainCamVisible, isWhole = isSeen && !Status.IsOnlyModelVisible;
        SetRenderState(isSeen, isWhole, isWhole && !Status.IsCurtainClosed);
    }

    /// <param name="indicator">Shows what floats over the guests.</param>
    public void SetRenderState(bool model, bool lvUI, bool indicator)
    {
        if (model) ForEachActor(static actor => actor.TurnOnRendering());
        else ForEachActor(static actor => actor.TurnOffRendering());
        if (model) LvRendering?.TurnOnRendering();
        else LvRendering?.TurnOffRendering();
        Status.SetIsLevelRendered(model);
        LevelUi?.SetEnabled(lvUI);
        ShowHeadEvents(indicator);
    }

    /// <summary>A level that comes into view is drawn at once; one that leaves it goes with the next frame.</summary>
    public void SetIsMainCamVisible(bool visible)
    {
        Status.SetIsMainCamVisible(visible);
        Status.SetIsOnlyModelVisible(!visible);
        LinkedLevelData?.Status.SetIsMainCamVisible(visible);
        if (visible) UpdateRenderState();
    }

    /// <summary>Lets the dark fall over a cleared section.</summary>
    public void CloseCurtain()
    {
        if (LevelUi is { } sign)
        {
            sign.Owner.Active = true;
            sign.LevelFader?.Active = true;
            sign.CloseLevel();
        }

        Status.SetIsCurtainClosed(true);
    }

    /// <summary>Hides what floats over the level and leaves its picture.</summary>
    public void TurnOffLevelUIOnly()
    {
        LevelUi?.SetEnabled(false);
        ShowHeadEvents(isShown: false);
        Status.SetIsOnlyModelVisible(true);
    }

    public void OnFirstAppeared(ScreenType screen)
    {
        if (!IsMyScreen(screen)) return;
        LvRendering?.OnFirstAppeared(screen);
        Status.IsDirty = true;
    }

    public void OnSwipeInBegin(ScreenType screen) => NotifyScenery(scenery => scenery.OnSwipeInBegin(screen));

    public void OnSwipeInEnd(ScreenType screen) => NotifyScenery(scenery => scenery.OnSwipeInEnd(screen));

    public void OnSwipeOutBegin(ScreenType screen) => NotifyScenery(scenery => scenery.OnSwipeOutBegin(screen));

    public void OnSwipeOutEnd(ScreenType screen) => NotifyScenery(scenery => scenery.OnSwipeOutEnd(screen));

    /// <summary>Those of a hidden guest would float at the edge of the room.</summary>
    private void ShowHeadEvents(bool isShown) =>
        ForEachActor(isShown, static (actor, isShown) => actor.InnHeadEvent.SetVisibility(isShown && !actor.Status.IsHidden));

    private void NotifyScenery(Action<LevelActor> news)
    {
        if (LvRendering is { } scenery) news(scenery);
        Status.IsDirty = true;
    }
}
