/*
 * Holds the sign over a level: the base class remembers the level and switches the contents on and
 * off, and the inn's version adds a control that shows and hides two notification dots. The layout
 * code fills in the parts; while Contents is null, SetEnabled does nothing.
 */
namespace Quillmoor;

/// <summary>The sign that floats over a level.</summary>
public class LevelBaseUI : SceneComponent
{
    public SceneObject Contents;
    public LevelData AttachedLevelData;

    public virtual void Initialize(LevelData newLevelData) => AttachedLevelData = newLevelData;

    public virtual void UpdatePosition() { }

    public virtual void SetEnabled(bool isEnabled) => Contents?.Active = isEnabled;
}

public sealed class LevelBaseUIForInn : LevelBaseUI
{
    public LevelBaseUIForInnNotiDotControl NotiDotControl;
}

/// <summary>The two dots on a floor's sign.</summary>
public sealed class LevelBaseUIForInnNotiDotControl : SceneComponent
{
    public QuestNotiIconControl MainQuestNotiDot, CompleteNotiDot;

    public void ShowMainQuestNotiDot() => MainQuestNotiDot.Show();

    public void HideMainQuestNotiDot() => MainQuestNotiDot.Hide();

    public void ShowCompleteNotiDot() => CompleteNotiDot.Show();

    public void HideCompleteNotiDot() => CompleteNotiDot.Hide();
}
