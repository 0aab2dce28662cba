namespace Quillmoor;

/// <summary>Lets a body blink in its warning skin, ever faster, while it warms up a skill that taps can cancel.</summary>
public sealed class WarmUpMaterialControl(HeroActor actor, SkillSpec skill, HeroActorStateAttackWithWarmUp warmUpProcess)
{
    private const float FirstBlinkSeconds = 1, ShortestBlinkSeconds = .1f;

    /// <summary>Figures are painted without textures, so a skin is a colour washed over them.</summary>
    public static readonly IReadOnlyDictionary<string, Color> WarningSkins = new Dictionary<string, Color>
    {
        ["WarningSkin_01"] = new(1, .2f, .12f, .6f),
    };

    private FrameTask? blinking;

    public static MeshBody? FindMainRenderer(HeroActor actor) =>
        actor.Owner.FindAll<MeshBody>().Find(mesh => mesh.Owner.Name == actor.HeroActorSpec.PrefabName);

    public void StartToChange()
    {
        if (FindMainRenderer(actor) is { } mesh && WarningSkins.TryGetValue(skill.PickingNotiMaterial ?? "", out Color warning))
            blinking = actor.RunPausing(ChangeSkinCoroutine(mesh.Material, warning));
    }

    /// <summary>Gives the body its own skin back at once.</summary>
    public void ReleaseResources() => blinking?.Stop();

    private IEnumerator<Wait> ChangeSkinCoroutine(Material material, Color warning)
    {
        Color skin = material.Flash;
        float blinkLength = FirstBlinkSeconds, elapsed = 0;
        bool showsWarning = true;
        try
        {
            while (!warmUpProcess.IsMaterialChangeDone)
            {
                material.Flash = showsWarning ? warning : skin;
                yield return Wait.Frame;
                elapsed += GameTime.Step;
                if (elapsed < blinkLength) continue;
                elapsed = 0;
                blinkLength = MathF.Max(blinkLength / 2, ShortestBlinkSeconds);
                showsWarning = !showsWarning;
            }
        }
        finally
        {
            material.Flash = skin;
        }
    }
}
