/*
 * Folds both arena items out and in together, with isShown as the one record of their state.
 */
namespace Quillmoor;

/// <summary>The button from which the two arenas fold out.</summary>
public sealed class PvPMenuCategory : SceneComponent
{
    public PvPMenuItem ArenaMenuItem, HonorArenaMenuItem;
    public Sprite PvPGroupIcon;
    private bool isShown;

    public void OnClicked() => Fold(!isShown);

    public void ShowSubMenus() => Fold(isOut: true);

    public void HideSubMenus() => Fold(isOut: false);

    protected override void EachFrame()
    {
        // Left alone during a tutorial, where a touch elsewhere does not fold the items in.
        if (isShown && !Game.TutorialManager.IsPlayingTutorial && BottomMenus.IsLeft(Owner)) HideSubMenus();
    }

    private void Fold(bool isOut)
    {
        // Without this, hiding twice would start the items' tweens again.
        if (isOut == isShown) return;
        isShown = isOut;
        ArenaMenuItem.Fold(isOut);
        HonorArenaMenuItem.Fold(isOut);
    }
}
