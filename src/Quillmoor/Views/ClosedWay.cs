namespace Quillmoor;

/// <summary>Fills a view that can be reached but not used yet: a picture of the closed way, and a sign that says so and leads back.</summary>
public sealed class ClosedWay(string pictureName, Func<(string Title, string Message)> texts) : SceneComponent
{
    public UITexture Picture;
    private Label title, message, back;

    public SceneObject Build(int width, int height)
    {
        SceneObject sign = Kit.Sign("Sign", 480, 250, "", null,
            Kit.Text("Message", 0, 22, 27, "", 410, 64).Into(out message),
            Kit.Button("ToInn", 0, -54, 280, Tone.Leaf, ReturnToInn, icon: "inn").Into(out back));
        sign.Child("Title")!.Into(out title);
        return new("ClosedWay") { this, (Picture = new() { Width = width, Height = height }), Kit.Group("Closed", 0, 300, sign) };
    }

    /// <summary>Ahead of the first swipe, which would stutter otherwise.</summary>
    public void LoadPicture() => GameInstance.Instance.TextureResourceManager.SetTexture(Picture, pictureName);

    protected override void Activated()
    {
        (title.Text, message.Text) = texts();
        back.Text = ConstString.UI_ScenarioDungeon_ReturnToInn;
    }

    private static void ReturnToInn() => MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
}
