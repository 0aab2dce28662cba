global using System.Numerics;
global using Hearth;
global using Quillmoor.Art.Clips;
global using Quillmoor.Art.Icons;
global using Quillmoor.Art.Interface;
global using Quillmoor.Art.Meshes;
global using SkiaSharp;
