/*
 * Puts a button on the title that opens the transfer login. Build creates the button with its
 * control, Show hands over the platform and the policy control and reveals it, and a tap needs
 * both, so Show has to come first.
 */
namespace Quillmoor;

/// <summary>A button for the title that leads straight to bringing an inn from another device.</summary>
public sealed class DataTransferButtonControl : SceneComponent
{
    public Label ButtonLabel;
    private PlatformTypes platformType;
    private PolicyAgreementControl policyControl = null!;

    public static SceneObject Build(string name, out DataTransferButtonControl made)
    {
        made = new();
        return Kit.Button(name, 260, Tone.Sky, made.OnClicked, height: 62).Into(out made.ButtonLabel).With(made);
    }

    public void Show(PlatformTypes platform, PolicyAgreementControl policy)
    {
        platformType = platform;
        policyControl = policy;
        ButtonLabel.Text = ConstString.UI_DataTransferLogin;
        Owner.Active = true;
    }

    public void Hide() => Owner.Active = false;

    /// <summary>
    /// OnAgreed is only handed on here; it runs after a successful transfer, just before the login.
    /// </summary>
    public void OnClicked() => DataTransferLoginProcedure.OnDataTransferLoginSelected(platformType, policyControl.OnAgreed);
}
