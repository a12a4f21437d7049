/*
 * Sets up what depends on the kind of map: the barrier, snow or rain, hidden ruin keys and the
 * race course. The parts stand mostly alone and return early when the map lacks what they need.
 * For races the order matters: InitRaceMode sets the game mode that InitRaceCheckPoints tests. The
 * latter numbers the course cells, spreads the numbers over the lanes and starts the timer that
 * ranks the runners.
 */
namespace Torvane0.Ingame;

// What a map's kind adds to it: mist, weather, ruin keys, a race course.
partial class GridController
{
    private const int MaxRaceSteps = 3001;
    private const double RacePlaceSeconds = 0.3;

    private static readonly VorgelGameMode[] RaceModes = [VorgelGameMode.RaceGPYosen, VorgelGameMode.RaceGP, VorgelGameMode.Race];
    private static readonly Direction[] CourseOrder = [Direction.Up, Direction.Down, Direction.Left, Direction.Right];

    private Rain? _rain;

    private async Task InitBarrier(CancellationToken cancellationToken)
    {
        var (centers, corners) = (GetComponentsInChildren<BarrierCenterGrid>(includeInactive: true), GetCameraVertGrids());
        if (!MWResourceCommon.DownloadCompleted || IsExBossMap || Barrier is null || centers.Count == 0 || corners.Count == 0)
            return;

        List<Tilemap> layers = [_tilemapGround];
        // The decoration layer takes the ground's origin and size, so the barrier gets two layers
        // that cover the same cells.
        if (GetTilemap("GroundDeco") is { } groundDeco)
        {
            (groundDeco.Origin, groundDeco.Size) = (_tilemapGround.Origin, _tilemapGround.Size);
            layers.Add(groundDeco);
        }

        Barrier.Init(layers, centers, corners);
        TilemapDebug?.Node.LocalPosition = Barrier.BottomLeftPosition.ToVector2().WithZ(0);
        // The returned task lasts as long as the expand loop, so anything awaited after it waits
        // for the loop to end.
        await Barrier.StartExpandLoop(cancellationToken);
    }

    private void InitWeather(MapEntity map)
    {
        if (map.IsSnow())
        {
            PrefabsType.IngameSnow.InstantiateThis();
        }
        else if (map.IsRain() && ApplicationExtension.IsDev)
        {
            _rain = PrefabsType.IngameRain.InstantiateThis<Rain>(Camera.Main);
            _rain?.Node.LocalPosition = new Vector3(0, 0, Rain.Distance);
        }
    }

    private void RefreshSearchSpots()
    {
        foreach (var spot in CheckedObjects)
            spot.Refresh();
        IngameService.IntervalSyncPlayerId--;
    }

    private void HideRuinKeys()
    {
        if (!ThisMatch.IsTower || CheckedObjects.Count == 0)
            return;

        var keys = TowerService.GetTowerDetail(TowerService.SelectedTowerId, TowerService.CurrentFloor).RuinKeyAmount;
        // Keys are drawn by check id, not by spot, and spots sharing an id are marked together.
        // With ids 1, 1, 2, 3 and two keys, drawing 1 and 3 marks three spots.
        CheckIdsContainsRuinKey = CheckedObjects.Select(spot => spot.CheckId).Distinct().ToList().GetRandoms(null, keys);
        foreach (var spot in CheckedObjects)
            spot.DoesItContainsRuinKey = CheckIdsContainsRuinKey.Contains(spot.CheckId);
    }

    private void InitRaceMode()
    {
        if (MWResourceCommon.DownloadCompleted && IngameService.CurMapEntity is { } map && map.IsRace())
        {
            // The order of RaceModes decides for a map with several race types: RaceGP wins over
            // Race. First throws if none of them matches, so a map that counts as a race must have
            // one.
            IngameService.SetGameMode(RaceModes.First(mode => map.HasMapType(mode)));
            TreasureService.InitializeOnRace();
            return;
        }

        foreach (var spot in CheckedObjects)
            spot.IsRaceCheckPoint = false;
    }

    private void InitRaceCheckPoints()
    {
        if (!IngameService.CurrentGameMode.IsRace() || GetTilemap("Race") is not { } course)
            return;

        foreach (var cell in course.GetTilePositions())
            RaceCheckPointDictionary[cell] = 0;
        // Without a goal gate the cells keep 0 and no places are worked out.
        if (GoalGates is not [var gate, ..])
            return;

        NumberCourseFrom(RaceCheckPointDictionary.Keys.OrderBy(cell => gate.CurGrid.SqrDistanceTo(new GridCell(cell))).FirstOrDefault());
        WidenCourse();
        Observable.Interval(TimeSpan.FromSeconds(RacePlaceSeconds)).Subscribe(_ => RefreshRacePlaces()).AddTo(this);
    }

    private void NumberCourseFrom(Vector2Int current)
    {
        var previous = Vector2Int.Zero;
        // Step 1 goes to the neighbour of the starting cell, not to the cell itself. Zero stands
        // for no cell, so the walk ends at the end of an open line. A closed course is walked
        // again and again up to the limit, and later laps overwrite earlier ones: on a ring of
        // eight cells the start ends with 3000, the next cell with 3001 and the one after with
        // 2994.
        for (var step = 1; step <= MaxRaceSteps && current != Vector2Int.Zero; step++)
        {
            // Leaving out the previous cell keeps the walk from turning back. At a fork,
            // CourseOrder decides.
            var next = CourseOrder.Select(direction => current.NextByDir(direction))
                .FirstOrDefault(cell => cell != previous && RaceCheckPointDictionary.ContainsKey(cell));
            if (RaceCheckPointDictionary.ContainsKey(next))
                RaceCheckPointDictionary[next] = step;
            (previous, current) = (current, next);
        }
    }

    /// <summary>The line is one cell wide and the lanes are not: whoever runs beside it is as far as its nearest cell.</summary>
    private void WidenCourse()
    {
        // Starting from the whole line at once makes the spread reach a cell first from its
        // nearest line cell. The queue holds a copy of the keys, so the dictionary can grow
        // meanwhile.
        var reached = new Queue<Vector2Int>(RaceCheckPointDictionary.Keys);
        while (reached.TryDequeue(out var cell))
        {
            foreach (var next in CourseOrder.Select(direction => cell.NextByDir(direction)))
            {
                // TryAdd both copies the number and marks the cell as visited; without that, cells
                // would be queued for ever.
                if (!IsExistsWallTile(new GridCell(next)) && RaceCheckPointDictionary.TryAdd(next, RaceCheckPointDictionary[cell]))
                    reached.Enqueue(next);
            }
        }
    }

    // Each client lists the runners in its own order, so those who are level are told apart by what all clients know.
    private void RefreshRacePlaces()
    {
        // Runners who finished and left the map hold the first places: with two of them gone, the
        // best one still here is third.
        var place = RaceGameService.PlayerIdsInGoalButNotOnMap(GatiPlayers).Count;
        var runners = GatiPlayers.OrderByDescending(runner => runner.RaceProgressScore).ThenBy(runner => runner.PlayerId, StringComparer.Ordinal);
        foreach (var runner in runners)
            runner.RacePlace = ++place;
    }
}
