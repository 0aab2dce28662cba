namespace Quillmoor;

/// <summary>A view that can be reached but not used yet: a picture of the closed way, and a sign that says so and leads back.</summary>
public abstract class LockedView : ViewBase
{
    private Label title, message, back;

    protected abstract string Picture { get; }

    protected abstract string Title { get; }

    protected abstract string Message { get; }

    public SceneObject BuildSign()
    {
        SceneObject sign = Kit.Sign("Sign", 480, 250, "", null,
            Kit.Text("Message", 0, 22, 27, "", 410, 64).Into(out message),
            Kit.Button("ToInn", 0, -54, 280, Tone.Leaf, ReturnToInn, icon: "inn").Into(out back));
        sign.Child("Title")!.Into(out title);
        return Kit.Group("Closed", 0, 300, sign);
    }

    /// <summary>Ahead of the first swipe, which would stutter otherwise.</summary>
    public void LoadPicture() => GameInstance.Instance.TextureResourceManager.SetTexture(Texture, Picture);

    public override void TurnOnView()
    {
        (title.Text, message.Text, back.Text) = (Title, Message, ConstString.UI_ScenarioDungeon_ReturnToInn);
        base.TurnOnView();
    }

    private static void ReturnToInn() => MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
}
