/*
 * Turns the tip image and both buttons on or off together, and says when shown that the party is
 * dead.
 */
namespace Quillmoor;

public sealed class LvDgnControllerFailure : LvDgnController
{
    public SceneObject TipImageForFailureSprite, StageExitButton, StageRetryButton;

    protected override void Switch(bool isEnabled) => TipImageForFailureSprite.Active = StageExitButton.Active = StageRetryButton.Active = isEnabled;

    protected override void Show() => SetMessage(ConstString.PartyDead);
}
