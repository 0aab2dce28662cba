/*
 * Keeps one size and one anti-aliasing level, and makes from them the textures that the inn,
 * dungeon, event and hero cameras draw into. InitRenderTexture turns the player's setting into
 * such a pair, and SetQuality stores it and renews the inn's texture if needed. The create methods
 * read the pair at the moment they are called. Textures that are replaced or no longer needed are
 * released here by hand.
 */
namespace Quillmoor;

/// <summary>How finely the views are drawn. A change reaches the inn at once and the others when they are switched on again.</summary>
public static class ResolutionSetting
{
    public enum ResolutionOption
    {
        Res_400x640,
        Res_800x1280,
        Res_1200x1920,
        Res_1600x2560,
        Max,
    }

    public enum AntiAliasingOption
    {
        /// <summary>
        /// The order counts: CreateRenderTexture shifts 1 by this value, so AA_None gives 1 sample,
        /// AA_2X gives 2 and AA_8X, which is 3, gives 8.
        /// </summary>
        AA_None,
        AA_2X,
        AA_4X,
        AA_8X,
        Max,
    }

    public static AntiAliasingOption AntiAliasingLevel { get; set; } = AntiAliasingOption.AA_None;

    public static ResolutionOption ScreenResolutionOption { get; set; } = ResolutionOption.Res_800x1280;

    private static CameraManager Cameras => Game.CameraManager;

    private static InnEventCameraControl InnEvent => Game.GlobalObjects.InnEventCameraControl;

    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    /// <summary>Draws the inn as finely as the player has chosen.</summary>
    public static void InitRenderTexture()
    {
        switch (Game.GlobalObjects.SettingHolder.GetSettingValue(SettingDataLocalStorage.SettingTypes.Resolution))
        {
            case 2: SetHighQuality(); break;
            case 1: SetNormalQuality(); break;
            // Also takes any number but 1 and 2, so an unknown setting still gives the inn a
            // texture.
            default: SetLowQuality(); break;
        }
    }

    public static void SetLowQuality() => SetQuality(ResolutionOption.Res_800x1280, AntiAliasingOption.AA_None);

    public static void SetNormalQuality() => SetQuality(ResolutionOption.Res_1200x1920, AntiAliasingOption.AA_2X);

    public static void SetHighQuality() => SetQuality(ResolutionOption.Res_1600x2560, AntiAliasingOption.AA_2X);

    public static void RecreateRenderTextures()
    {
        // Kept before the view gets its new texture, as the camera's target may be the new one
        // afterwards and the old one out of reach.
        RenderTexture? old = Cameras.InnCamera.Target;
        Views.ResetViewTexture(CreateRenderTexture(false), ScreenType.Inn);
        old?.Release();
    }

    /// <summary>For the dungeon's camera when it is switched on.</summary>
    public static void CreateDungeonRenderTexture()
    {
        RenderTexture? old = Cameras.DungeonCamera.Target;
        Views.ResetViewTexture(CreateRenderTexture(false), ScreenType.ScenarioDungeon);
        old?.Release();
    }

    public static void ReleaseDungeonRenderTexture() => ReleaseTarget(Cameras.DungeonCamera);

    /// <summary>For a presentation that zooms into a room.</summary>
    public static void CreateInnEventRenderTexture()
    {
        ReleaseInnEventRenderTexture();
        InnEvent.SetTexture(CreateRenderTexture(false));
    }

    public static void ReleaseInnEventRenderTexture()
    {
        InnEvent.Texture?.Release();
        InnEvent.ReleaseTexture();
    }

    /// <summary>For windows that show a hero.</summary>
    public static void CreateHeroDetailCameraTexture()
    {
        ReleaseTarget(Cameras.HeroDetailCamera);
        MainUiConnector.Instance.HeroDetailCameraController.ResetRenderTexture(CreateRenderTexture(true));
        Cameras.HeroDetailCamera.Enabled = true;
    }

    public static void ReleaseHeroDetailCameraTexture()
    {
        // Switched off first, so that the camera is not left running without a target.
        Cameras.HeroDetailCamera.Enabled = false;
        ReleaseTarget(Cameras.HeroDetailCamera);
    }

    public static RenderTexture CreateRenderTexture(bool isSquareTexture)
    {
        (int width, int height) = ToScreenResolution(ScreenResolutionOption);
        // A square texture takes the width for both sides: 1200 by 1200 at Res_1200x1920.
        return new(width, isSquareTexture ? width : height)
        {
            Name = $"{ScreenResolutionOption}_{AntiAliasingLevel}",
            Samples = 1 << (int)AntiAliasingLevel,
        };
    }

    /// <summary>
    /// Res_800x1280 shares the last arm with Max and any value that has no arm.
    /// </summary>
    public static (int Width, int Height) ToScreenResolution(ResolutionOption opt) => opt switch
    {
        ResolutionOption.Res_400x640 => (400, 640),
        ResolutionOption.Res_1200x1920 => (1200, 1920),
        ResolutionOption.Res_1600x2560 => (1600, 2560),
        _ => (800, 1280),
    };

    private static void SetQuality(ResolutionOption resolution, AntiAliasingOption antiAliasing)
    {
        // Compared before the new values are stored, or it would be true each time.
        bool isAsBefore = (ScreenResolutionOption, AntiAliasingLevel) == (resolution, antiAliasing);
        ScreenResolutionOption = resolution;
        AntiAliasingLevel = antiAliasing;
        // The new texture is made from the values just stored. Low quality equals the initial
        // values, so without the null check the inn would get no texture when that is the first
        // choice.
        if (!isAsBefore || Cameras.InnCamera.Target is null) RecreateRenderTextures();
    }

    private static void ReleaseTarget(Camera camera)
    {
        camera.Target?.Release();
        camera.Target = null;
    }
}
