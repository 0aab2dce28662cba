/*
 * Switches the two dots on a sign, one for the main quest and one for completion, independently of
 * each other through their own icon controls.
 */
namespace Quillmoor;

/// <summary>The two dots on a floor's sign.</summary>
public sealed class LevelBaseUIForInnNotiDotControl : SceneComponent
{
    public QuestNotiIconControl MainQuestNotiDot, CompleteNotiDot;

    public void ShowMainQuestNotiDot() => MainQuestNotiDot.Show();

    public void HideMainQuestNotiDot() => MainQuestNotiDot.Hide();

    public void ShowCompleteNotiDot() => CompleteNotiDot.Show();

    public void HideCompleteNotiDot() => CompleteNotiDot.Hide();
}
