namespace Quillmoor.Art.Figures;

/// <summary>Whoever sits for a portrait: carved finer than any body, and posed by mood.</summary>
internal sealed class Sculpture
{
    private Sculpture(FigureKit kit, Pose pose)
    {
        (Kit, Physique, Pose, Calm) = (kit, new(kit), pose, pose);
        Physique.Fit(pose);
    }

    public FigureKit Kit { get; }

    public Physique Physique { get; }

    public Pose Pose { get; }

    /// <summary>Without a mood.</summary>
    public Pose Calm { get; private init; }

    /// <summary>Shown as a mirror does.</summary>
    public bool IsMirrored { get; private init; }

    /// <summary>Cut at the hips. All others stand on the text box, as large as they have room when they are calm.</summary>
    public bool IsHalfLength => Physique.Manner.Anatomy == Anatomy.Person;

    /// <summary>What he holds or spills may end below his feet.</summary>
    public bool Spills => Physique.Manner.Anatomy is not (Anatomy.Person or Anatomy.Crawler);

    public static Sculpture Of(Design design, Mood mood) => design.Species.Kind is null ? OfPerson(design, mood) : OfCreature(design, mood);

    private static Sculpture OfPerson(Design design, Mood mood)
    {
        Bearing bearing = Bearing.Of(design, mood);
        Pose pose = new(Bones.Count);
        ClipBook.Portrait(Anatomy.Person, pose, bearing.Stance);
        return new(Bust.Of(design, bearing), pose);
    }

    private static Sculpture OfCreature(Design design, Mood mood)
    {
        Creature monster = Creature.Of(design, mood);
        Pose calm = Antics.Of(design, monster.Manner.Anatomy, Mood.Calm);
        // a lonely thing is held where a scene has its middle, as people do
        Sculpture creature = new(monster, Antics.Of(design, monster.Manner.Anatomy, mood)) { Calm = calm, IsMirrored = design.HoldsOneThing };
        creature.Physique.Fit(calm);
        return creature;
    }
}
