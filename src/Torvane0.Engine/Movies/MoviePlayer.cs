namespace Torvane0.Engine;

/// <summary>
/// Plays the picture of an MP4 file, on the <see cref="Image"/> of its node if there is one. Without ffmpeg, or without the file, the
/// image keeps the still that its layout gave it and the movie ends on time all the same.
/// </summary>
public sealed class MoviePlayer : Component
{
    private MovieInfo? _info;
    private MovieDecoder? _decoder;
    private Texture? _frames;

    /// <summary>Raised at the end, and at the end of each pass of a loop.</summary>
    public event Action? Finished;

    /// <summary>Larger movies are scaled down to this.</summary>
    public static int LongestSide { get; set; } = Screen.Height;

    public string Path
    {
        get;
        set
        {
            Stop();
            field = value;
        }
    } = "";

    /// <summary>Set it before preparing.</summary>
    public bool Loop { get; set; }

    /// <summary>How long the still lasts when there is no file to take a length from.</summary>
    public float FallbackSeconds { get; set; } = 2;

    public bool IsPrepared { get; private set; }

    public bool IsPlaying { get; private set; }

    public double Length => _info?.Seconds ?? FallbackSeconds;

    /// <summary>The seconds played, through all passes.</summary>
    public double Elapsed { get; private set; }

    /// <summary>The frame being shown; null until one has been decoded.</summary>
    public Texture? Texture { get; private set; }

    public void Prepare()
    {
        if (IsPrepared)
            return;
        (IsPrepared, Elapsed, _info) = (true, 0, MovieInfo.Read(Path));
        if (_info is { } info)
            StartDecoder(info);
        if (_decoder is null)
            Log.Info($"A still stands in for the movie \"{Path}\": {(_info is null ? "it cannot be read" : "ffmpeg is not installed")}.");
    }

    public void Play()
    {
        Prepare();
        IsPlaying = true;
    }

    /// <summary>The last frame stays up, and the next play starts from the beginning.</summary>
    public void Stop()
    {
        (IsPlaying, IsPrepared) = (false, false);
        _decoder?.Dispose();
        _decoder = null;
    }

    protected override void OnUpdate()
    {
        if (!IsPlaying)
            return;
        if (_frames is not null && _decoder?.Show(Elapsed, _frames) == true && Texture != _frames)
            Present(_frames);

        int pass = (int)(Elapsed / Length);
        Elapsed += Time.UnscaledDelta;
        if ((int)(Elapsed / Length) == pass)
            return;
        if (!Loop)
            Stop();
        Finished?.Invoke();
    }

    protected override void OnDisable() => Stop();

    private void StartDecoder(MovieInfo info)
    {
        double scale = Math.Min(1, LongestSide / (double)Math.Max(info.Width, info.Height));
        var (width, height) = (Math.Max(1, (int)(info.Width * scale)), Math.Max(1, (int)(info.Height * scale)));
        if (_frames?.Width != width || _frames.Height != height)
            _frames = new Texture(Name, width, height);
        _decoder = MovieDecoder.Start(Path, width, height, Loop);
        Lifetime.Register(Stop);
    }

    private void Present(Texture frames)
    {
        Texture = frames;
        GetComponent<ISpriteHolder>()?.Sprite = Sprite.Whole(frames);
    }
}
