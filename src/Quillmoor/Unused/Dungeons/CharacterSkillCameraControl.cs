namespace Quillmoor;

/// <summary>Shows what each of its cameras sees in the widget of the same position.</summary>
public sealed class CharacterSkillCameraControl : SceneComponent
{
    private const int Width = InterfaceRoot.ReferenceWidth, Height = InterfaceRoot.ReferenceHeight;

    public Camera[] Cameras = [];
    public TextureWidget[] Textures = [];

    public void CreateTextures()
    {
        for (int i = 0; i < Cameras.Length; i++) Textures[i].Texture = Cameras[i].Target = new(Width, Height) { Name = $"{Width}_{Height}" };
    }

    protected override void Created() => CreateTextures();

    protected override void Destroyed()
    {
        foreach (Camera camera in Cameras) camera.Target?.Release();
    }
}
