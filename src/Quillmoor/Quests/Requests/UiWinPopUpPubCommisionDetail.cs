/*
 * Answers a call for a commission's details with NotYet.Say alone.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class UiWinPopUpPubCommisionDetail : UiWindow
{
    public static void Create(PubRequestSpec spec) => NotYet.Say();
}
