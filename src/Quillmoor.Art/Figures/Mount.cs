namespace Quillmoor.Art.Figures;

/// <summary>The first that a part of a figure is told: on which bone it sits, and how it shines. A bone alone means that it is dull.</summary>
internal readonly record struct Mount(Bone Bone, float Finish)
{
    public static implicit operator Mount(Bone bone) => new(bone, FigureKit.Dull);
}

internal static class Finishes
{
    extension(Bone bone)
    {
        public Mount Satin => new(bone, FigureKit.Satin);

        public Mount Glossy => new(bone, FigureKit.Glossy);

        /// <summary>It needs no light.</summary>
        public Mount Glowing => new(bone, FigureKit.Glowing);

        public Mount With(float finish) => new(bone, finish);
    }
}
